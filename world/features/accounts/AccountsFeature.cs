using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class AccountsFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("LoadingScreenTexts", [LoadingTips.Record()])];
}

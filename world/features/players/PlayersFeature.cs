using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class PlayersFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("Avatar", Portraits.Records())];
}

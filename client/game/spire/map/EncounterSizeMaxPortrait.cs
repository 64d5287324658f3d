using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>A settings record: the number of different portraits that exist for each size of encounter.</summary>
public sealed class EncounterSizeMaxPortrait : ConfigurationObject<SpireMapPointSize, int, string>
{
    protected override SpireMapPointSize DeserializeKey(string key) =>
        Enum.TryParse(key, out SpireMapPointSize size) ? size : SpireMapPointSize.None;
}

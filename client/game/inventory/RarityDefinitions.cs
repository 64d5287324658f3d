/*
 * Loads the looks of rarities from the settings, under the name of their class, and turns numeric
 * keys into rarities, such as 3 into Rare.
 */
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Inventory;

public sealed class RarityDefinitions : ConfigurationObject<Rarity, RarityDefinition, uint>
{
    protected override Rarity DeserializeKey(uint key) => (Rarity)key;
}

public static class RaritySettings
{
    public static IRarityDefinition? GetRarityDefinition(this ISettings settings, Rarity rarity) =>
        settings.Load<RarityDefinitions>(nameof(RarityDefinitions))?.GetValue(rarity);
}

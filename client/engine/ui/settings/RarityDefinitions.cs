/*
 * Turns the stored uint keys into Rarity values by a cast, so that definitions can be looked up by
 * rarity.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Engine.Ui.Settings;

public sealed class RarityDefinitions : ConfigurationObject<Rarity, RarityDefinition, uint>
{
    protected override Rarity DeserializeKey(uint key) => (Rarity)key;
}

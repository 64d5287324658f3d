/*
 * Shows one bonus as a row. Name, icon and texts come from the bonus, so there is no resource
 * type.
 */
using Tessary.Client.Game.Model.Bonuses;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos.Rows;

public sealed class BuildingBonusRow(IBonus bonus) : BuildingInfoRow
{
    public override string GetLabel() => bonus.Name;

    public override ResourceType? GetResourceType() => null;

    public override Sprite? GetResourceIcon() => bonus.Icon;

    public override string GetFormattedValue() => bonus.FormattedValue;

    public override string GetFormattedUpgradeValue() => bonus.FormattedNextValue ?? "";

    /// <summary>
    /// Any config other than the current level's gets the next value. The cast drops a fraction, so
    /// 2.9 would become 2.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        (int)(config == CurrentLevelEntityConfig ? bonus.Value : bonus.NextValue);
}

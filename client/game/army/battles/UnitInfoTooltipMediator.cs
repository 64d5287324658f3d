using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Army.Battles;

public sealed class UnitInfoTooltip() : BaseTooltipWithParam<IUnitConfig>(DialogConstants.UnitInfoTooltip);

/// <summary>Shows a unit's class, and how strong the unit is against other classes.</summary>
public sealed class UnitInfoTooltipMediator : TooltipContentWithParamMediator<IUnitConfig>
{
    [Wired] private readonly UnitClassMediator currentUnitClass = null!;
    [Wired] private readonly Text unitName = null!;
    [Wired] private readonly UnitRatingView[] goodAgainstRows = [];

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;
    [Inject] private readonly IUnitConfigDataProvider units = null!;

    public override void Init(IUnitConfig unit)
    {
        base.Init(unit);
        unitName.Text = unit.Name;
        currentUnitClass.SetUnitConfig(unit);
        foreach (var (index, row) in goodAgainstRows.Index())
        {
            row.Node.SetActive(index < unit.Strengths.Count);
            if (index >= unit.Strengths.Count)
                continue;
            var (classId, strength) = unit.Strengths[index];
            var prey = UnitClass.UnitClassById(classId) ?? UnitClass.None;
            row.Setup(
                unitSprites.GetSpriteForUnitClass(prey), settings.GetUnitClassDefinition(prey)?.Color ?? Color.White,
                units.GetUnitClassName(prey) ?? "", strength);
        }

        if (unit.Strengths.Count > goodAgainstRows.Length)
        {
            ErrorTracking.RecordException(
                "TooManyStrengths",
                $"There are {unit.Strengths.Count} strength provided but layout only supports {goodAgainstRows.Length}");
        }
    }
}

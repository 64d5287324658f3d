using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Fellowships.Trophies;

public sealed class TrophyTooltipMediator : TooltipContentWithParamMediator<TrophyTooltipParams>
{
    [Wired] private readonly Text title = null!, description = null!, requirement = null!;

    /// <summary>One icon for each known <see cref="TrophyType"/>. The name of the icon's node is the name of the type.</summary>
    [Wired] private readonly Node[] trophyRequirementIcons = [];

    public override void Init(TrophyTooltipParams param)
    {
        var (trophy, type) = param;
        title.Text = trophy.Name;
        description.Text = trophy.Description;
        requirement.Text = trophy.Requirement.ToString();
        foreach (var icon in trophyRequirementIcons)
            icon.SetActive(Enum.Parse<TrophyType>(icon.Name) == type);
    }
}

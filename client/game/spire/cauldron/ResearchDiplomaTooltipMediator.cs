using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class ResearchDiplomaTooltipMediator : TooltipContentWithParamMediator<ResearchDiplomaTooltipParameter>
{
    [Wired]
    private readonly Text
        descriptionText = null!, headlineText = null!, maxTechnologiesAmount = null!, researchedTechnologiesAmount = null!;
    [Wired] private readonly Color incompleteColor, completeColor;

    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;

    public override void Init(ResearchDiplomaTooltipParameter param)
    {
        base.Init(param);
        var diploma = resourceInfos.GetResourceConfiguration(ResourceType.RESEARCH_DIPLOMAS);
        headlineText.Text = diploma?.Name;
        descriptionText.Text = diploma?.Description;
        maxTechnologiesAmount.Text = param.MaxTechnologiesInChapter.ToString();
        researchedTechnologiesAmount.Text = param.ResearchedTechnologies.ToString();
        researchedTechnologiesAmount.Color =
            param.ResearchedTechnologies == param.MaxTechnologiesInChapter ? completeColor : incompleteColor;
    }
}

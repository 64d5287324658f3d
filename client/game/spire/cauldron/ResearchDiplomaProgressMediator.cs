using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class ResearchDiplomaTooltip()
    : BaseTooltipWithParam<ResearchDiplomaTooltipParameter>(DialogConstants.ResearchDiplomasTooltip);

public readonly record struct ResearchDiplomaTooltipParameter(int ResearchedTechnologies, int MaxTechnologiesInChapter);

/// <summary>Shows in the tech tree how many technologies of a chapter the player has researched.</summary>
public sealed class ResearchDiplomaProgressMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text researchedTechnologiesAmount = null!, technologyAmountInChapter = null!;
    [Wired] private readonly Image progressBarBackground = null!, background = null!;
    [Wired]
    private readonly Sprite
        incompleteProgressBarBackground = null!, completeProgressBarBackground = null!, incompleteBackground = null!,
        completeBackground = null!;
    [Wired] private readonly Node doneCheckmark = null!, progressOverview = null!;
    [Wired] private readonly Slider progressSlider = null!;
    [Wired] private readonly ResearchDiplomaTooltip researchDiplomaTooltip = null!;
    [Wired] private readonly Button clickTarget = null!;

    [Inject] private readonly ITechTreeSectionDataProvider sections = null!;

    private int section;

    public void InitSection(int section)
    {
        this.section = section;
        UpdateProgress();
    }

    [Inject]
    private void Initialize(TechTreeTechnologyUnlockedSignal technologyUnlocked) =>
        Subscribe(technologyUnlocked, _ => UpdateProgress());

    private void UpdateProgress()
    {
        if (section == 0)
            return;
        var technologies = sections.GetAllTechnologiesOfSection(section);
        var researched = technologies.Count(technology => technology.Progress.IsPaid);
        var total = technologies.Count;
        var isComplete = researched == total;
        progressSlider.MinValue = 0;
        progressSlider.MaxValue = total;
        progressSlider.Value = researched;
        progressBarBackground.Sprite = isComplete ? completeProgressBarBackground : incompleteProgressBarBackground;
        background.Sprite = isComplete ? completeBackground : incompleteBackground;
        progressOverview.SetActive(!isComplete);
        doneCheckmark.SetActive(isComplete);
        researchedTechnologiesAmount.Text = researched.ToString();
        technologyAmountInChapter.Text = total.ToString();
        clickTarget.RemoveAllListeners();
        clickTarget.Clicked += () => researchDiplomaTooltip.ShowTooltip(new ResearchDiplomaTooltipParameter(researched, total));
    }
}

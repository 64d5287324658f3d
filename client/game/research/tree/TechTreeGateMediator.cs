/*
 * Shows a gate with its province progress and lets the player open it. SetTech stores the
 * technology and the progress, from which UpdateTexts and UpdateVisibility derive what is shown.
 * Signals about the technology, its parents or an unlocked gate repeat those steps. Opening takes
 * two conditions: enough provinces, held in current and required, and completed parents, checked
 * by CanOpen.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.City.Expansions;

namespace Tessary.Client.Game.Research.Tree;

public sealed class TechTreeGateTooltip() : BaseTooltipWithParam<ITechTreeTechnology>(DialogConstants.TechTreeGateTooltip);

/// <summary>A gate before a chapter. The player can open it after completing enough provinces and technologies.</summary>
public sealed class TechTreeGateMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text currentProvinces = null!, requiredProvinces = null!;
    [Wired] private readonly ButtonComponent collectButton = null!;
    [Wired] private readonly Node missingResearch = null!;
    [Wired] private readonly Image chest = null!;
    [Wired] private readonly Sprite locked = null!, unlocked = null!;
    [Wired] private readonly TechTreeGateTooltip techTreeGateTooltip = null!;

    [Inject] private readonly IExpansionModelDataProvider expansions = null!;
    [Inject] private readonly ITechTreeModelDataProvider tree = null!;
    [Inject] private readonly TechTreeUnlockGateCommand unlockGate = null!;
    [Inject] private readonly ISettings settings = null!;

    private ITechTreeTechnology? technology;
    /// <summary>
    /// Kept so that UpdateTexts can run again when only the parents have changed.
    /// </summary>
    private int current, required;

    /// <summary>
    /// Covers the parents only; the provinces are compared separately. It is false before SetTech.
    /// </summary>
    private bool CanOpen => technology is not null && tree.AreParentsCompleted(technology.Id);

    public void SetTech(ITechTreeTechnology gated)
    {
        technology = gated;
        techTreeGateTooltip.SetParam(gated);
        // Without an expansion config, the player counts as having cleared 0 provinces. A
        // technology without a gate skips the progress and only updates the visibility.
        if (gated.TechTreeTechnologyConfig.Gate is { } gate)
            UpdateProgress(expansions.ProvinceExpansionConfig?.ClearedProvinces ?? 0, gate.CompletedProvinces);
        UpdateVisibility();
    }

    public void UpdateProgress(int completedProvinces, int neededProvinces)
    {
        current = completedProvinces;
        required = neededProvinces;
        UpdateTexts();
    }

    protected override void OnStart() => collectButton.AddOnClickListener(Collect);

    [Inject]
    private void Initialize(
        TechTreeTechnologyUpdatedSignal updated, TechTreeGateUnlockedSignal gateUnlocked, TechTreeTechnologyUnlockedSignal paid)
    {
        Subscribe(updated, changed =>
        {
            if (changed.Id != technology?.Id)
                return;
            technology = changed;
            UpdateVisibility();
        });
        // Reacts to any gate, since UpdateVisibility asks this technology whether its own gate is
        // still locked.
        Subscribe(gateUnlocked, (_, _) => UpdateVisibility());
        Subscribe(paid, parent =>
        {
            // Only a paid parent of this technology can change CanOpen, so other technologies are
            // ignored.
            if (technology is null || !tree.HasTechnologyParent(technology, parent))
                return;
            UpdateTexts();
            UpdateVisibility();
        });
    }

    private void UpdateVisibility()
    {
        if (technology is not null)
            Node.SetActive(technology.HasLockedGate());
    }

    /// <summary>
    /// With 5 of 5 provinces but an incomplete parent, the button is visible yet inactive,
    /// missingResearch is shown and the chest is unlocked. With 4 of 5, button and hint are hidden,
    /// the chest is locked and the count is red.
    /// </summary>
    private void UpdateTexts()
    {
        var isReached = current >= required;
        collectButton.Node.SetActive(isReached);
        collectButton.SetButtonActive(CanOpen);
        missingResearch.SetActive(isReached && !CanOpen);
        chest.Sprite = isReached ? unlocked : locked;
        // Without font colors in the settings, the text keeps its current color.
        if (settings.GetFontColors() is { } colors)
            currentProvinces.Color = isReached ? colors.LightGreen : colors.LightRed;
        currentProvinces.Text = current.AsFormattedAmount();
        requiredProvinces.Text = required.AsFormattedAmount();
    }

    private void Collect()
    {
        // Repeats both conditions at the time of the click. CanOpen also ensures that technology
        // is not null.
        if (current >= required && CanOpen)
            unlockGate.Execute(technology!);
    }
}

using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>Shows the progress towards the highest culture bonus. Culture from neighbours' help has its own bar.</summary>
public sealed class CultureBonusProgressBarMediator : Component
{
    [Wired] private readonly ProgressBar availableBar = null!, helpBar = null!;
    [Wired] private readonly Image[] milestones = [];
    [Wired] private readonly Sprite availableSprite = null!, helpSprite = null!, defaultSprite = null!;

    [Inject] private readonly ICultureModelDataProvider culture = null!;

    public void InitProgressBar()
    {
        availableBar.MaxValue = helpBar.MaxValue = culture.MaximumCultureNeeded;
        availableBar.Value = culture.AvailableCulture;
        helpBar.Value = culture.ForBonusApplicableCulture;
        var levels = culture.GetRequiredCultureLevels();
        foreach (var (index, milestone) in milestones.Index())
        {
            if (index + 1 >= levels.Count)
            {
                ErrorTracking.RecordException(
                    "CultureBonusMediatorExpectsMoreRequiredLevels", "There are not enough culture levels in the culture model.");
                return;
            }

            var needed = levels[index + 1];
            milestone.Sprite = culture.AvailableCulture >= needed ? availableSprite
                : culture.ForBonusApplicableCulture >= needed ? helpSprite
                : defaultSprite;
            var share = (float)needed / Math.Max(culture.MaximumCultureNeeded, 1);
            milestone.Node.AnchorMin = milestone.Node.AnchorMax = new Vector2(share, 0.5f);
        }
    }
}

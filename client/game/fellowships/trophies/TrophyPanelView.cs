/*
 * Creates a TrophyView from a template for each AddTrophy call and keeps it in a list, so that
 * RemoveAllTrophies can destroy them later. AddTrophy does not look for duplicates, so
 * TrophyPanelMediator empties the panel before it fills it again.
 */
namespace Tessary.Client.Game.Fellowships.Trophies;

public sealed class TrophyPanelView : Component
{
    [Wired] private readonly Template trophyViewTemplate = null!;
    [Wired] private readonly Node trophyContainer = null!;

    [Inject] private readonly Container container = null!;

    private readonly List<TrophyView> trophies = [];

    public void SetActive(bool isActive) => Node.SetActive(isActive);

    public void RemoveAllTrophies()
    {
        trophies.ForEach(trophy => trophy.Node.DestroyNow());
        // Without this, the next call would try to destroy the same nodes again.
        trophies.Clear();
    }

    public void AddTrophy(Sprite? sprite, int amount, ITrophyConfig config, TrophyType trophyType)
    {
        var view = container.Instantiate<TrophyView>(trophyViewTemplate, trophyContainer);
        view.SetSprite(sprite);
        view.SetAmount(amount);
        view.SetupTooltip(new TrophyTooltipParams(config, trophyType));
        trophies.Add(view);
    }
}

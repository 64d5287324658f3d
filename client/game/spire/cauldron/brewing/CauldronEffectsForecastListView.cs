/*
 * Shows a forecast as rows that are created on demand and then kept for reuse. ShowEffects sorts
 * the effects, adds missing rows and hides surplus ones, while UpdateTextColor remembers the
 * colour choice for rows created later.
 */
namespace Tessary.Client.Game.Spire.Cauldron.Brewing;

/// <summary>The effects that a brew may trigger, the likeliest first.</summary>
public sealed class CauldronEffectsForecastListView : Component
{
    private readonly List<CauldronEffectsForecastListItemView> listItems = [];

    [Wired] private readonly Node contentContainer = null!;
    [Wired] private readonly Template itemTemplate = null!;

    [Inject] private readonly Container container = null!;

    private bool isUsingSpellFragments;

    public void ShowEffects(List<PotionEffectForecastEffect> effects)
    {
        // Sorts the caller's own list in place, by the comparison that the effect type defines.
        effects.Sort();
        while (listItems.Count < effects.Count)
        {
            var item = container.Instantiate<CauldronEffectsForecastListItemView>(itemTemplate, contentContainer);
            item.UpdateTextColor(isUsingSpellFragments);
            listItems.Add(item);
        }

        // Rows are hidden, not destroyed: after five effects, a forecast of three fills rows 0 to
        // 2 and deactivates 3 and 4.
        foreach (var (index, item) in listItems.Index())
        {
            if (index < effects.Count)
                item.ShowEffect(effects[index]);
            else
                item.Deactivate();
        }
    }

    public void UpdateTextColor(bool isUsingSpellFragments)
    {
        this.isUsingSpellFragments = isUsingSpellFragments;
        listItems.ForEach(item => item.UpdateTextColor(isUsingSpellFragments));
    }
}

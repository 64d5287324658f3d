/*
 * Fills one row of the contributor list and hides the amounts beyond the given number of columns.
 */
namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class WaypointContributorRowView : Component
{
    [Wired] private readonly Image portraitImage = null!;
    [Wired] private readonly Text nameText = null!;
    [Wired] private readonly Text[] amountTexts = [];

    public void Setup(WaypointContributor contributor, Sprite? portrait, int columns)
    {
        portraitImage.Sprite = portrait;
        nameText.Text = contributor.Player.Name;
        foreach (var (index, text) in amountTexts.Index())
        {
            text.Node.SetActive(index < columns);
            // Hidden texts are filled too, so Amounts needs an entry for each text, however small
            // columns is.
            text.Text = contributor.Amounts[index].AsFormattedAmount();
        }
    }
}

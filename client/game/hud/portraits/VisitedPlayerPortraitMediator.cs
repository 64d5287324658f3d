using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.Hud.Portraits;

/// <summary>The picture and name of the player whose city is being visited.</summary>
public sealed class VisitedPlayerPortraitMediator : BasePlayerPortraitMediator
{
    [Wired] private readonly Node humanPortraitFrame = null!, elvenPortraitFrame = null!;
    [Wired] private readonly Text visitedPlayerCityNameText = null!, relationshipText = null!;

    [Inject] private readonly IVisitedPlayersCityDataProvider visitedCity = null!;

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }

    [Inject]
    private void Listen(VisitedPlayersCityDataChangedSignal changed) => Subscribe(changed, Refresh);

    private void Refresh()
    {
        if (visitedCity?.GetVisitedCity() is not { } city)
        {
            ErrorTracking.Log("VisitedPlayerPortraitMediator tried to set up player data for not existing visited city data!");
            ErrorTracking.Log("Tried accessing visitedCity while it was null");
            return;
        }

        SetPlayerNameText(city.Player.Name);
        SetPortraitSprite(city.Player.Avatar);
        humanPortraitFrame.SetActive(city.Player.Race == Race.Humans);
        elvenPortraitFrame.SetActive(city.Player.Race == Race.Elves);
        visitedPlayerCityNameText.Text = city.CityName;
        relationshipText.Text = city.RelationToVisitedCity is { Visible: true } relation ? relation.RelationStatusName : "";
        relationshipText.Node.SetActive(relationshipText.Text != "");
    }
}

using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>For a player who has not cleared any province yet.</summary>
public sealed class ProvincesOverviewNoProvinces : Component
{
    [Wired] private readonly Image icon = null!, background = null!;

    [Inject] private readonly ITournamentSpriteResolver tournamentSprites = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;

    public void SetupView(ResourceType type)
    {
        icon.Sprite = resourceSprites.GetRelicSprite(type);
        background.Sprite = tournamentSprites.GetTournamentNoProvincesBackground(type);
    }
}

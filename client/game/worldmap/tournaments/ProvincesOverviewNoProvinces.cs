/*
 * Fills an icon and a background from one resource type. Both sprites are set in the same
 * SetupView call, so they match; call it again when the type changes.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Shown to a player who has no provinces for the tournament yet.</summary>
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

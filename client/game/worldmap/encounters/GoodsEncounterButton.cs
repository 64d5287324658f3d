/*
 * Shows an encounter as a button whose sprite depends on whether it is solved; the base class
 * handles clicks.
 */
namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class GoodsEncounterButton : AbstractEncounterButton
{
    [Wired] private readonly Sprite solvedStateSprite = null!, unsolvedStateSprite = null!;
    [Wired] private readonly Image image = null!;

    protected override void UpdateData(IEncounter encounter) =>
        image.Sprite = encounter.IsSolved ? solvedStateSprite : unsolvedStateSprite;
}

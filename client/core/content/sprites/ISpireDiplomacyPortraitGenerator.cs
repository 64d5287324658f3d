using Tessary.Client.Game.Spire;

namespace Tessary.Client.Core.Content.Sprites;

public interface ISpireDiplomacyPortraitGenerator
{
    /// <summary>The figure of the encounter at hand. It begins a new row.</summary>
    Sprite? GetActiveDiplomacyPortrait();

    /// <summary>A figure that is not yet in the row, as long as there is one of that size.</summary>
    Sprite? GetRandomDiplomacyPortrait(SpireMapPointSize mapPointSize);
}

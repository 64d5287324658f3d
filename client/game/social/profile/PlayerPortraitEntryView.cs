/*
 * Shows one portrait as a toggle within a group and reports it through a callback when it is
 * switched on.
 */
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Social.Profile;

public sealed class PlayerPortraitEntryView : Component
{
    [Wired] private readonly Toggle toggle = null!;
    [Wired] private readonly Image portraitImage = null!;

    /// <param name="onChosen">Called when the player chooses this portrait.</param>
    public void Setup(
        bool isActive, ToggleGroup toggleGroup, Sprite? portrait, IPortraitConfig config,
        Action<Sprite?, IPortraitConfig> onChosen)
    {
        // Set silently and before the handler is attached, so that marking the portrait in use
        // does not count as a choice.
        toggle.SetWithoutNotify(isActive);
        toggle.Group = toggleGroup;
        portraitImage.Sprite = portrait;
        // Adds a handler and removes none, so Setup is meant to run once per entry.
        toggle.ValueChanged += isOn =>
        {
            // The event also reports switching off, which must not be taken as a choice.
            if (isOn)
                onChosen(portrait, config);
        };
    }
}

/*
 * Connects the portrait picker and the name field to one save button. Both views subscribe to
 * SaveButtonWasPressed in their SetupUI, and the name view's validation decides whether the button
 * is active.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Social.Profile;

/// <summary>Lets the player choose a portrait and rename the city. One button saves both.</summary>
public sealed class PlayerProfileContent : AbstractContent
{
    [Wired] private readonly ButtonComponent saveButton = null!;
    [Wired] private readonly PlayerPortraitView portraitView = null!;
    [Wired] private readonly PlayerChangeCityNameView cityNameView = null!;

    public event Action? SaveButtonWasPressed;

    protected override void SetupUI()
    {
        saveButton.OverwriteOnClickListener(() =>
        {
            // Raised before Close, so that both views read their input while the content is still
            // open.
            SaveButtonWasPressed?.Invoke();
            Close();
        });
        // Must come before cityNameView.SetupUI, which validates the current name at once;
        // otherwise the button would miss its first state.
        cityNameView.OnCityNameValidated += saveButton.SetButtonActive;
        cityNameView.SetupUI(this);
        portraitView.SetupUI(this);
    }
}

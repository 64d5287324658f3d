/*
 * Builds a toggle entry for each available portrait and keeps the player's choice until the
 * profile is saved. A toggle that is switched on reaches OnPortraitToggled, which remembers the
 * config and changes the preview. The save event of PlayerProfileContent then runs Save, which
 * executes the command.
 */
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Social.Profile;

/// <summary>All portraits that the player may choose from.</summary>
public sealed class PlayerPortraitView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image previewImage = null!;
    [Wired] private readonly Template entryTemplate = null!;
    [Wired] private readonly ToggleGroup toggleGroup = null!;
    [Wired] private readonly Node entries = null!;

    [Inject] private readonly IPortraitDataProvider portraits = null!;
    [Inject] private readonly IPortraitAssetProvider pictures = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly SetPlayerPortraitCommand setPlayerPortrait = null!;

    /// <summary>
    /// Stays null until a toggle is switched on, because marking the portrait in use raises no
    /// event.
    /// </summary>
    private IPortraitConfig? selected;

    public void SetupUI(PlayerProfileContent profile)
    {
        profile.SaveButtonWasPressed += Save;
        // AsEnumerable selects LINQ's Reverse, which yields the last portrait first and leaves the
        // provider's collection in its own order.
        foreach (var portrait in portraits.GetAllAvailablePortraitsForUser().AsEnumerable().Reverse())
        {
            entryTemplate.Instantiate(entries).Require<PlayerPortraitEntryView>().Setup(
                portrait.Id == ownPlayer.PortraitId, toggleGroup, pictures.GetPlayerPortrait(portrait.Id),
                portrait, OnPortraitToggled);
        }
    }

    private void OnPortraitToggled(Sprite? picture, IPortraitConfig portrait)
    {
        selected = portrait;
        previewImage.Sprite = picture;
    }

    private void Save()
    {
        // Choosing another portrait and then going back to the one in use sends nothing.
        if (selected is not null && selected.Id != ownPlayer.PortraitId)
            setPlayerPortrait.Execute(selected);
    }
}

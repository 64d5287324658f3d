/*
 * Fills the window for a tournament that has ended with the relic of the tournament's good, the
 * quest giver and a button that closes the window.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentEventEndedDialogContent : AbstractContent<ISeasonalEvent>
{
    [Wired] private readonly Image tournamentTypeImage = null!, tournamentBody = null!;
    [Wired] private readonly ButtonComponent actionButton = null!;

    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly IQuestSpriteResolver questSprites = null!;

    protected override void UpdateUIWithData(ISeasonalEvent data)
    {
        actionButton.OverwriteOnClickListener(Close);
        // The good comes from the event's subtype. If that matches no known resource, the image
        // keeps the sprite it had.
        if (ResourceType.GetExistingResourceType(data.SubType) is { } good)
            tournamentTypeImage.Sprite = resourceSprites.GetRelicSprite(good);
        tournamentBody.Sprite = questSprites.GetGeneralQuestGiverBody();
    }
}

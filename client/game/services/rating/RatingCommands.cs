/*
 * Carries the player's choices from the rating popup to RatingController: the commands hold no
 * data, and RatingConfiguration binds each one to a controller method.
 */
namespace Tessary.Client.Game.Services.Rating;

public sealed class RatingOpenDiscordCommand : Command;

public sealed class RatingOpenStoreCommand : Command;

public sealed class RatingOpenSupportCommand : Command;

public sealed class RatingDismissedCommand : Command;

public sealed class RatingAppRatingOpenedCommand : Command;

public sealed class RatingRemindMeLaterCommand : Command;

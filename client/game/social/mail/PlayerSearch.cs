namespace Tessary.Client.Game.Social.Mail;

/// <summary>Asks whether somebody has that name.</summary>
public sealed class SearchPlayerByNameCommand : Command<string>;

/// <summary>The name as the player writes it.</summary>
public sealed class PlayerSearchSuccessSignal : Signal<PlayerSearchSuccessSignal, string>;

/// <summary>The name that nobody has.</summary>
public sealed class PlayerSearchFailedSignal : Signal<PlayerSearchFailedSignal, string>;

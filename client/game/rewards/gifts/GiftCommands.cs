namespace Tessary.Client.Game.Rewards.Gifts;

/// <summary>Collects the daily gift.</summary>
public sealed class OpenGiftCommand : Command;

/// <summary>Leads to the gift's card in the shop. Without a shop the gift is collected at once.</summary>
public sealed class GoToGiftCommand : Command;

namespace Tessary.Client.Game.Rewards.Gifts;

/// <summary>Collects the daily gift.</summary>
public sealed class OpenGiftCommand : Command;

/// <summary>Opens the shop and scrolls to the gift.</summary>
public sealed class GoToGiftCommand : Command;

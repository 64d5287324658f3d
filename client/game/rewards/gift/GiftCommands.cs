namespace Tessary.Client.Game.Rewards.Gift;

/// <summary>Collects the daily gift.</summary>
public sealed class OpenGiftCommand : Command;

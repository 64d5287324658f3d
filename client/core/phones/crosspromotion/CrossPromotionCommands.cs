namespace Tessary.Client.Core.Phones.CrossPromotion;

/// <summary>Tells the server that the player saw or followed a promotion for another game.</summary>
public sealed class TrackCrossSellCommand : Command;

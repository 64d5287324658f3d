namespace Tessary.Client.Game.Social.Crm;

/// <summary>Where a message from the publisher leads the player.</summary>
public interface ICrmCallToAction
{
    string? TargetId { get; }
}

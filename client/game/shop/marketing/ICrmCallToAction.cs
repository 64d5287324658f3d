namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>Where a message or an offer leads the player.</summary>
public interface ICrmCallToAction
{
    string? TargetId { get; }

    /// <summary>What it does; see <see cref="CrmCallToActionHandlerFactory"/>.</summary>
    string? Type { get; }

    string? Value { get; }
}

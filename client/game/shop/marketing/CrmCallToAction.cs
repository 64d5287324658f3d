using Tessary.Api.Records;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>Where a message or an offer leads the player.</summary>
public interface ICrmCallToAction
{
    string? TargetId { get; }

    /// <summary>What it does; see <see cref="CrmCallToActionHandlerFactory"/>.</summary>
    string? Type { get; }

    string? Value { get; }
}

public sealed record CrmCallToAction(string? TargetId, string? Type, string? Value) : ICrmCallToAction
{
    public CrmCallToAction(Crm3CallToActionVO? vo) : this(vo?.targetId, vo?.type, vo?.value)
    {
    }
}

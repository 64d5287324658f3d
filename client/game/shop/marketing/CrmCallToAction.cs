using Tessary.Api.Records;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>What happens when the player accepts a marketing message or an offer. For example, a certain window opens.</summary>
public interface ICrmCallToAction
{
    string? TargetId { get; }

    /// <summary>The kind of action. <see cref="CrmCallToActionHandlerFactory"/> lists all kinds.</summary>
    string? Type { get; }

    string? Value { get; }
}

public sealed record CrmCallToAction(string? TargetId, string? Type, string? Value) : ICrmCallToAction
{
    public CrmCallToAction(Crm3CallToActionVO? vo) : this(vo?.targetId, vo?.type, vo?.value)
    {
    }
}

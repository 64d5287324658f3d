using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Shop.Marketing;

public sealed record CrmCallToAction(string? TargetId, string? Type, string? Value) : ICrmCallToAction
{
    public CrmCallToAction(Crm3CallToActionVO? vo) : this(vo?.targetId, vo?.type, vo?.value)
    {
    }
}

using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events;

public sealed class CurrencyEventConfig(CurrencyEventsComponentVO vo)
{
    public string Id => vo.id;
}

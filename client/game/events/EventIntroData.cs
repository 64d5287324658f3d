using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events;

public sealed class EventIntroData(EventIntroComponentVO vo)
{
    /// <summary>All kinds of currency event count as one.</summary>
    public string Type => vo.type is "theaterEvent" or "shuffleEvent" or "tileEvent" or "mergeEvent" ? "currencyEvent" : vo.type;

    public string SubType => vo.subtype;

    public string Headline => vo.headline;

    public IReadOnlyList<string> Instructions => vo.instructions ?? [];
}

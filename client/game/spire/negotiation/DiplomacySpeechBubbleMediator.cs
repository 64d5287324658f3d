namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacySpeechBubbleMediator : Component
{
    [Wired] private readonly Text label = null!;
    [Wired] private readonly Color wrongColor, someBodyElseColor;

    /// <summary>Shows why the spirit has refused the last good. If the spirit has not refused it, the bubble is hidden.</summary>
    public void SetBubbleState(IDiplomacyFrameHistoryEntry? recentHistory)
    {
        var isSilent = recentHistory is null or { Result: DiplomacyHistoryResult.Correct };
        Node.SetActive(!isSilent);
        if (isSilent)
            return;
        var isWantedByNobody = recentHistory!.Result == DiplomacyHistoryResult.NobodyWants;
        label.Text = isWantedByNobody ? this._("SPIRE|Nobody needs it") : this._("SPIRE|Wrong Person");
        label.Color = isWantedByNobody ? wrongColor : someBodyElseColor;
    }
}

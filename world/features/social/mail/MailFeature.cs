namespace Tessary.World.Features;

internal sealed class MailFeature : Feature
{
    public override IEnumerable<IndicatorVO> Badges(Turn turn) =>
        [new IndicatorVO { id = Mail.Badge, value = turn.Shared<Mailbox>(turn.PlayerId).Unseen.Count, group = "" }];

    public override void CatchUp(Turn turn)
    {
        if (Locals.IsLocal(turn.PlayerId))
            return;
        var mailbox = turn.Shared<Mailbox>(turn.PlayerId);
        if (!mailbox.IsOpen)
        {
            mailbox.IsOpen = true;
            FirstLetters.Send(turn);
        }

        Mail.Deliver(turn);
    }

    public override IEnumerable<ServerResponse> Lists(Turn turn)
    {
        if (Locals.IsLocal(turn.PlayerId))
            return [];
        var known = turn.Before.Shared<Mailbox>(turn.PlayerId).Envelopes;
        List<int> changed =
        [
            .. from each in turn.Shared<Mailbox>(turn.PlayerId).NewestFirst
               where known.GetValueOrDefault(each.Key)?.Changed != each.Value.Changed
               select each.Key,
        ];
        return changed.Count == 0
            ? []
            :
            [
                new ResponseMessageServiceGetMessageOverview { ResponseData = MailRecords.Overview(turn) },
                new ResponseMessageServiceFetchMessages { ResponseData = MailRecords.Page(turn, changed) },
            ];
    }

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Looked { Badge: Mail.Badge })
            turn.Shared<Mailbox>(turn.PlayerId).Unseen.Clear();
    }
}

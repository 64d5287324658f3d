namespace Tessary.World.Features;

/// <summary>
/// Lets computer-run players apply to the player's fellowship, invite the player to theirs, and answer applications and
/// invitations.
/// </summary>
internal static class Applicants
{
    private const int Minute = 60, Hour = 3600, Day = 86_400, MostOpenRequests = 5;

    /// <summary>How many days the player must be a member before a computer-run leader gives the player each role.</summary>
    private static readonly int[] DaysUntilRole = [0, 1, 3, 7];

    /// <summary>Adds a player to the fellowship, unless the player already belongs to one.</summary>
    public static void TakeIn(Turn turn, Fellowship fellowship, MembershipRequest request)
    {
        if (turn.Players.Find(request.Player) is not { Fellowship: 0 } player)
        {
            fellowship.Requests.Remove(request);
            return;
        }

        Membership.Enter(turn, player, fellowship);
    }

    /// <summary>Whether a computer-run fellowship refuses all applications.</summary>
    public static bool IsChoosy(Fellowship fellowship) =>
        fellowship.Admission == "application_only" && fellowship.Id <= Locals.FellowshipCount && fellowship.Id % 5 == 0;

    public static void CatchUp(Turn turn)
    {
        if (turn.Players.FindFellowship(turn.Player.Fellowship) is { } own)
        {
            AcceptInvitations(turn, own);
            if (IsDue(turn, 8 * Hour))
                Apply(turn, own);
            Promote(turn, own);
        }
        else
        {
            AnswerApplications(turn);
            if (turn.Player.Fellowship == 0 && turn.City.Has(GameParts.Fellowships) && IsDue(turn, Day))
                Invite(turn);
        }
    }

    // Whether it is time for the next application or invitation by a computer-run player. Never true while the player is away.
    private static bool IsDue(Turn turn, int interval)
    {
        if (!turn.IsAsking)
            return false;
        if (turn.City.NextApproach == 0)
            turn.City.NextApproach = turn.Now + Minute;
        if (turn.City.NextApproach > turn.Now)
            return false;
        turn.City.NextApproach = turn.Now + interval;
        return true;
    }

    private static void AcceptInvitations(Turn turn, Fellowship own)
    {
        foreach (var request in own.Requests.FindAll(
            each => each.InvitedBy != 0 && Locals.IsLocal(each.Player) && turn.Now >= each.Made + Minute))
        {
            if (Membership.HasRoom(own))
                TakeIn(turn, own, request);
        }
    }

    private static void Apply(Turn turn, Fellowship own)
    {
        if (own.Admission == "closed" || !Membership.HasRoom(own)
            || own.Requests.Count(each => each.InvitedBy == 0) >= MostOpenRequests)
            return;
        foreach (var applicant in Free(turn, own).Take(own.Joined.Count > 1 ? 1 : 2))
        {
            if (own.Admission == "open")
                Membership.Enter(turn, applicant, own);
            else
                Membership.Ask(turn, own, applicant.Id);
        }
    }

    private static IEnumerable<Player> Free(Turn turn, Fellowship own) => turn.Players.Ranked()
        .Where(
            each => each.Fellowship == 0 && Locals.IsLocal(each.Id) && !own.Requests.Exists(request => request.Player == each.Id))
        .OrderBy(each => Math.Abs(each.Score - turn.Player.Score)).Select(each => turn.Players.Find(each.Id)!);

    private static void Promote(Turn turn, Fellowship own)
    {
        var archmage = own.Members.FirstOrDefault(each => each.Value == Fellowship.Archmage).Key;
        if (!Locals.IsLocal(archmage) || own.Decided.Contains(turn.PlayerId)
            || !own.Members.TryGetValue(turn.PlayerId, out var role))
            return;
        var days = (turn.Now - own.Joined.GetValueOrDefault(turn.PlayerId, turn.Now)) / Day;
        var earned = Math.Min(
            Array.FindLastIndex(DaysUntilRole, needed => days >= needed),
            own.Decided.Contains(archmage) ? Fellowship.Mage : Fellowship.Archmage);
        if (earned <= role)
            return;
        if (earned == Fellowship.Archmage)
            own.Members[archmage] = Fellowship.Mage;
        own.Members[turn.PlayerId] = earned;
    }

    private static void AnswerApplications(Turn turn)
    {
        foreach (var fellowship in turn.Players.ChangedFellowships)
        {
            if (fellowship.Requests.Find(each => each.Player == turn.PlayerId && each.InvitedBy == 0) is not { } application
                || LeaderWhoAnswers(turn, fellowship, application) is not { } leader || !Membership.HasRoom(fellowship))
                continue;
            if (IsChoosy(fellowship))
            {
                Membership.Drop(turn, fellowship, application);
                Mail.Post(
                    turn, Mail.Create(turn, "Your application", leader, [turn.PlayerId]), leader,
                    "Thank you for asking! We like to keep our table small, so we cannot take you in. Others will be glad to have you.",
                    turn.Now);
                continue;
            }

            TakeIn(turn, fellowship, application);
            return;
        }
    }

    // Returns null if no computer-run leader answers the application yet. Human leaders get a day to answer first.
    private static int? LeaderWhoAnswers(Turn turn, Fellowship fellowship, MembershipRequest application)
    {
        var leaders = fellowship.Members.Where(each => each.Value >= Fellowship.Ambassador).OrderByDescending(each => each.Value)
            .Select(each => each.Key).ToList();
        var patience = leaders.TrueForAll(Locals.IsLocal) ? Minute : Day;
        return turn.Now >= application.Made + patience && leaders.Exists(Locals.IsLocal) ? leaders.Find(Locals.IsLocal) : null;
    }

    private static void Invite(Turn turn)
    {
        if (turn.Players.ChangedFellowships.Count(
            each => each.Requests.Exists(request => request.Player == turn.PlayerId && request.InvitedBy != 0))
                >= MostOpenRequests)
            return;
        var host = turn.Players.Fellowships
            .Where(each => Membership.HasRoom(each) && each.Members.Keys.All(Locals.IsLocal)
                && !each.Requests.Exists(request => request.Player == turn.PlayerId))
            .ElementAtOrDefault((int)(turn.Now / Day + turn.PlayerId) % Locals.FellowshipCount);
        if (host is not null && host.Members.Count > 0)
            Membership.Ask(turn, host, turn.PlayerId, invitedBy: host.Members.MaxBy(each => each.Value).Key);
    }
}

namespace Tessary.World.Features;

/// <summary>Who belongs to which fellowship, and who may decide on that.</summary>
internal static class Membership
{
    public const string Badge = "guild";

    private const int MaxRequests = 60;

    /// <summary>
    /// Returns the player's own fellowship. Refuses the request if there is none, or if the player's role in it is too low.
    /// </summary>
    public static Fellowship Own(Turn turn, int role = Fellowship.Fellow)
    {
        if (turn.Players.FindFellowship(turn.Player.Fellowship) is not { } own)
            throw new RefusalException("No fellowship", "You are not in a fellowship any more.");
        if (own.Members.GetValueOrDefault(turn.PlayerId) < role)
            throw new RefusalException("Not allowed", "Your title in the fellowship does not allow this.");
        return own;
    }

    public static void RequireNone(Turn turn)
    {
        if (!turn.City.Has(GameParts.Fellowships))
            throw new RefusalException("Not yet", "Research opens the fellowships.");
        if (turn.Player.Fellowship != 0)
            throw new RefusalException("Already a member", "Leave your fellowship first.");
    }

    public static void RequireRoom(Fellowship fellowship)
    {
        if (!HasRoom(fellowship))
            throw new RefusalException("No seat left", "This fellowship is full.");
    }

    public static bool HasRoom(Fellowship fellowship) => fellowship.Members.Count < Fellowship.MaxMembers;

    /// <summary>Makes the player a member, and removes all the player's applications and invitations.</summary>
    public static void Enter(Turn turn, Player player, Fellowship fellowship, int role = Fellowship.Fellow)
    {
        foreach (var other in turn.Players.ChangedFellowships)
        {
            if (other.Requests.RemoveAll(request => request.Player == player.Id) > 0)
                TellMembers(turn, other);
        }

        turn.Players.Join(player, fellowship.Id, role);
        if (!Locals.IsLocal(player.Id))
            turn.For(player.Id).City.UnseenRequests = 0;
        TellMembers(turn, fellowship);
        Chat.TellJoined(turn, player, fellowship);
        TellOf(Notice.FellowshipJoined, turn, player, fellowship, fellowship.Members.Keys);
    }

    /// <param name="isDisbanded">Whether all members leave at once. Then each is only told that he himself has left.</param>
    public static void Leave(Turn turn, Player player, Fellowship fellowship, bool isDisbanded = false)
    {
        TellMembers(turn, fellowship);
        Chat.TellLeaving(turn, player, fellowship);
        TellOf(Notice.FellowshipLeft, turn, player, fellowship, isDisbanded ? [player.Id] : fellowship.Members.Keys);
        turn.Players.Join(player, 0);
    }

    public static MembershipRequest Ask(Turn turn, Fellowship fellowship, int playerId, int invitedBy = 0)
    {
        if (fellowship.Requests.Exists(request => request.Player == playerId))
            throw new RefusalException("Already asked", "There is a request already, and nobody has answered it yet.");
        if (fellowship.Requests.Count >= MaxRequests)
            throw new RefusalException("Too many requests", "The fellowship has to answer other requests first.");
        var made = new MembershipRequest
        {
            Id = ++turn.Shared<FellowshipBook>().LastRequest,
            Player = playerId,
            InvitedBy = invitedBy,
            Made = turn.Now,
        };
        fellowship.Requests.Add(made);
        TellMembers(turn, fellowship);
        var deciding = invitedBy != 0 ? [playerId]
            : fellowship.Members.Where(member => member.Value >= Fellowship.Ambassador).Select(member => member.Key).ToList();
        foreach (var id in deciding.Where(id => !Locals.IsLocal(id)))
            turn.For(id).City.UnseenRequests++;
        return made;
    }

    /// <summary>Whether there is an application or invitation that this player can answer.</summary>
    public static bool HasRequests(Turn turn) => turn.Players.FindFellowship(turn.Player.Fellowship) is { } own
        ? own.Members.GetValueOrDefault(turn.PlayerId) >= Fellowship.Ambassador
            && own.Requests.Exists(each => each.InvitedBy == 0)
        : turn.Players.ChangedFellowships.Exists(
            other => other.Requests.Exists(each => each.Player == turn.PlayerId && each.InvitedBy != 0));

    /// <summary>Finds an application to a fellowship, or an invitation from it.</summary>
    public static MembershipRequest Find(Fellowship fellowship, int id, bool isInvitation) =>
        fellowship.Requests.Find(request => request.Id == id && request.InvitedBy != 0 == isInvitation) ?? throw Gone();

    /// <summary>Finds one of the player's own applications or invitations, in any fellowship.</summary>
    public static (Fellowship Fellowship, MembershipRequest Request) FindOwn(Turn turn, int id, bool isInvitation)
    {
        foreach (var fellowship in turn.Players.ChangedFellowships)
        {
            if (fellowship.Requests.Find(request => request.Id == id && request.Player == turn.PlayerId) is { } found
                && found.InvitedBy != 0 == isInvitation)
                return (fellowship, found);
        }

        throw Gone();
    }

    public static void Drop(Turn turn, Fellowship fellowship, MembershipRequest request)
    {
        fellowship.Requests.Remove(request);
        TellMembers(turn, fellowship);
        if (!Locals.IsLocal(request.Player))
            turn.For(request.Player);
    }

    /// <summary>
    /// Opens a <see cref="Turn"/> for each member who is a real player, so that all of them are told what has changed.
    /// </summary>
    public static void TellMembers(Turn turn, Fellowship fellowship)
    {
        foreach (var id in fellowship.Members.Keys.Where(id => !Locals.IsLocal(id)).ToList())
            turn.For(id);

        // Opens this player's city as well. Without that, the player would not be told of the changes.
        _ = turn.City;
    }

    /// <summary>
    /// Brings the cities of all members up to the present. Call this before a change to the fellowship that must not affect past
    /// days, such as a perk's new level.
    /// </summary>
    public static void CatchUpMembers(Turn turn, Fellowship fellowship)
    {
        foreach (var id in fellowship.Members.Keys.Where(id => !Locals.IsLocal(id)).ToList())
            _ = turn.For(id).City;
    }

    private static void TellOf(string type, Turn turn, Player player, Fellowship fellowship, IEnumerable<int> readers)
    {
        foreach (var id in readers.Where(id => !Locals.IsLocal(id)).ToList())
            Notifier.Tell(turn.For(id), new Notice { Type = type, Player = player.Id, Name = fellowship.Name });
    }

    private static RefusalException Gone() => new("Request not found", "Somebody has answered or withdrawn it already.");
}

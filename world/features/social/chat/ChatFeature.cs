namespace Tessary.World.Features;

internal sealed class ChatFeature : Feature
{
    public override void CatchUp(Turn turn)
    {
        if (!Locals.IsLocal(turn.PlayerId))
            Chat.Deliver(turn);
    }
}

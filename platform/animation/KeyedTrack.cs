namespace Tessary.Platform.Animation;

/// <summary>
/// A track whose values have the type <typeparamref name="T"/>. With <c>blend</c>, the value changes gradually from one key to
/// the next. Without it, the value jumps.
/// </summary>
internal sealed class KeyedTrack<T>(
    string? nodeName, Type? owner, Place place, (float Time, Ease Ease, T Value)[] keys, Action<ClipPlayer, SceneObject, T> set,
    Func<T, T, float, T>? blend) : Track(nodeName, owner, place)
{
    public override float LastTime => keys[^1].Time;

    public override void Apply(ClipPlayer player, SceneObject target, float time, ref int restingKey)
    {
        var index = 0;
        while (index + 1 < keys.Length && keys[index + 1].Time <= time)
            index++;
        var from = keys[index];
        if (blend is not null && index + 1 < keys.Length && time > from.Time)
        {
            var to = keys[index + 1];
            restingKey = -1;
            set(player, target, blend(from.Value, to.Value, to.Ease.Evaluate((time - from.Time) / (to.Time - from.Time))));
        }
        else if (restingKey != index)
        {
            restingKey = index;
            set(player, target, from.Value);
        }
    }
}

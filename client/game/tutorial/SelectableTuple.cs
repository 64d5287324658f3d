namespace Tessary.Client.Game.Tutorial;

/// <summary>The humans' value and everybody else's.</summary>
public sealed record SelectableTuple<T>(T FirstValue, T SecondValue)
{
    public T Get(bool first) => first ? FirstValue : SecondValue;
}

using System.Reflection;

namespace Tessary.Client.Core.Frame.Features;

/// <summary>
/// Lets the client find a feature's mapping or start-up parser by itself, and says when its turn comes, since each may rely on
/// those before it: the lowest number first, and the lowest step among those that share a number.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class PlaceAttribute(int number, int step = 0) : Attribute
{
    public (int Number, int Step) Place { get; } = (number, step);

    /// <summary>The client's classes of that kind that have a place, in their order.</summary>
    public static IEnumerable<Type> Find<TKind>() =>
        from type in ListedClass.Marked<PlaceAttribute>().Select(listed => listed.Load())
        where typeof(TKind).IsAssignableFrom(type)
        orderby type.GetCustomAttribute<PlaceAttribute>()!.Place
        select type;
}

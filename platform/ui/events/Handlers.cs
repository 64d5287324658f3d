namespace Tessary.Platform.Ui.Events;

/// <summary>Finds and calls the components that handle an event. Inactive and disabled components are skipped.</summary>
public static class Handlers
{
    /// <summary>
    /// Finds the nearest node that has a handler of type <typeparamref name="T"/>: the given node or one of its ancestors.
    /// </summary>
    public static Node? Find<T>(Node? node) where T : class
    {
        for (; node is not null; node = node.Parent)
        {
            foreach (var component in node.Components)
            {
                if (component is T && component.IsActiveAndEnabled)
                    return node;
            }
        }

        return null;
    }

    /// <summary>
    /// Calls all handlers of type <typeparamref name="T"/> on the node. An exception in a handler is logged, and the next handler
    /// is still called.
    /// </summary>
    public static void Send<T>(Node? node, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        foreach (var component in node is null ? [] : node.Components)
        {
            if (component is T handler && component.IsActiveAndEnabled)
                Call(handler, pointer, call);
        }
    }

    internal static void Call<T, TArgument>(T? handler, TArgument argument, Action<T, TArgument> call) where T : class
    {
        try
        {
            if (handler is not null)
                call(handler, argument);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{typeof(T).Name} of {handler}");
        }
    }
}

namespace Tessary.Client.Core.Frame.Texts;

/// <summary>The short way to a <see cref="Translation"/>; the object itself plays no part.</summary>
public static class ObjectExtensions
{
    /// <inheritdoc cref="Translation.Of(string?)"/>
    public static string _(this object? self, string? key) => Translation.Of(key);

    /// <inheritdoc cref="Translation.Of(string?, int)"/>
    public static string _(this object? self, string? key, int count) => Translation.Of(key, count);

    public static string _(this object? self, string? key, params ReadOnlySpan<object?> parameters) =>
        Translation.Of(key, parameters);
}

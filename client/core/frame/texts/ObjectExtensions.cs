namespace Tessary.Client.Core.Frame.Texts;

/// <summary>Translates texts with the short call <c>this._("text")</c>. The object itself is not used.</summary>
public static class ObjectExtensions
{
    /// <inheritdoc cref="Translation.Of(string?)"/>
    public static string _(this object? self, string? key) => Translation.Of(key);

    /// <inheritdoc cref="Translation.Of(string?, int)"/>
    public static string _(this object? self, string? key, int count) => Translation.Of(key, count);

    public static string _(this object? self, string? key, params ReadOnlySpan<object?> parameters) =>
        Translation.Of(key, parameters);
}

namespace Tessary.Client.Game.Hud.Help;

/// <param name="Instructions">Steps, in order.</param>
public sealed record HelpTabData(string Title, string? Headline, string? Description, IReadOnlyList<string> Instructions);

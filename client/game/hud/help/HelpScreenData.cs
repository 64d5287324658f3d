using Tessary.Api.Records;

namespace Tessary.Client.Game.Hud.Help;

/// <summary>The help for one feature, in tabs.</summary>
public sealed record HelpScreenData(
    string Type, string SubType, string Title, IReadOnlyList<HelpTabData> Tabs, IReadOnlyList<HelpRuleDataVO> Rules);

/// <param name="Instructions">Steps, in order.</param>
public sealed record HelpTabData(string Title, string? Headline, string? Description, IReadOnlyList<string> Instructions);

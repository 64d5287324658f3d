/*
 * Holds the colours for a guild member's online status; unlike FontColors, LoadSettingsFromDisk
 * does not load it in advance.
 */
namespace Tessary.Client.Core.Frame.Settings;

public sealed class GuildMemberColors
{
    public Color PlayerStatusOnline { get; init; }

    public Color PlayerStatusOffline { get; init; }
}

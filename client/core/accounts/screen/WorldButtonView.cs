/*
 * Shows one world with its name and a line that tells whether the player already has a city there.
 * WorldListView calls Init once per entry and later reads World from the active toggle to learn
 * what was chosen.
 */
namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>An entry of the world list.</summary>
public sealed class WorldButtonView : Component
{
    [Wired] private readonly Text worldName = null!, status = null!;
    [Wired] private readonly Image background = null!, icon = null!;
    [Wired] private readonly Sprite registeredIcon = null!;

    /// <summary>
    /// Read only inside Init, so a colour set later does not change the entry.
    /// </summary>
    public Color RegisteredColor { get; set; }

    [Wired]
    public Toggle Toggle { get; private set; } = null!;

    public World? World { get; private set; }

    public void Init(World world, bool isRegistered)
    {
        World = world;
        Node.Name = world.Id;
        worldName.Text = world.Name;
        status.Text = isRegistered ? this._("Your city awaits you") : this._("Found a new city");
        // Entries without a city keep the background and icon of their template.
        if (isRegistered)
        {
            background.Color = RegisteredColor;
            icon.Sprite = registeredIcon;
        }
    }
}

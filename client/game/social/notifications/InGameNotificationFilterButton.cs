using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Game.Social.Notifications;

/// <summary>A switch that shows or hides a group of notifications.</summary>
public sealed class InGameNotificationFilterButton : Component
{
    [Wired] private readonly Image iconImage = null!, backgroundImage = null!;
    [Wired] private readonly Text nameText = null!;
    [Wired] private readonly Toggle filterButton = null!;
    [Wired] private readonly Sprite enabledBackground = null!, disabledBackground = null!;
    [Wired] private readonly DesaturateShaderGroup desaturation = null!;

    public void Setup(Sprite? icon, string name, bool isOn, Action<bool> action)
    {
        iconImage.Sprite = icon;
        nameText.Text = name;
        filterButton.RemoveAllListeners();
        filterButton.IsOn = isOn;
        filterButton.ValueChanged += action;
        desaturation.Desaturate(!isOn);
        backgroundImage.Sprite = isOn ? enabledBackground : disabledBackground;
    }
}

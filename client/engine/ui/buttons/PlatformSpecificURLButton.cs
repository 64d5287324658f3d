namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>Opens a web address when its button is clicked. Each app store has its own address.</summary>
public sealed class PlatformSpecificURLButton : Component
{
    [Wired] private readonly Button button = null!;

    public string UrlApple { get; set; } = "";

    public string UrlGoogle { get; set; } = "";

    public string UrlAmazon { get; set; } = "";

    public string GetPlatformSpecificUrl() =>
        BuildDefines.IsAmazonBuild ? UrlAmazon : BuildDefines.IsAndroid ? UrlGoogle : UrlApple;

    public void OpenPlatformUrl() => Stage.Get<HostDevice>().OpenAddress(GetPlatformSpecificUrl());

    protected override void OnStart()
    {
        button.RemoveAllListeners();
        button.Clicked += OpenPlatformUrl;
    }
}

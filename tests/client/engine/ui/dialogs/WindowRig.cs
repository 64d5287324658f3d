using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Tests.Engine.Ui.Dialogs;

/// <summary>The window system alone, with the shipped styles and a few windows of its own.</summary>
public sealed class WindowRig : IDisposable
{
    public WindowRig()
    {
        const string plain = """<Template based-on="Dialogs/PlainWindow" title-key="Plain" />""";
        const string content = """<Template><ScriptedContent /></Template>""";
        Host = new HeadlessHost(Content
            .With("settings/windows/common.xml", "<PlainWindows />").With("settings/windows/social.xml", "<PlainWindows />")
            .With("templates/inventory/window/windows/Inventory.xml", plain)
            .With("templates/social/rankings/windows/Ranking.xml", plain)
            .With("templates/windows/News.xml", plain)
            .With("templates/windows/RatingPopup.xml", plain)
            .With("templates/spire/cauldron/windows/CauldronWindow.xml", plain)
            .With("templates/windows/DownloadNeededPopup.xml", plain)
            .With("templates/hud/settings/SettingsAccount_content.xml", content)
            .With("templates/hud/settings/SettingsGameplay_content.xml", content)
            .With("templates/hud/settings/SettingsMore_content.xml", content)
            .With("templates/hud/settings/windows/Settings.xml", """
                <Template based-on="Dialogs/PlainWindow" title-key="Settings" style-name="TabWindow">
                  <Node>
                    <DialogComponent.tabs>
                      <Item name-key="Hidden" content="SettingsMore_content" feature-flag="off" />
                      <Item name-key="Account" content="SettingsAccount_content" />
                      <Item name-key="Game" content="SettingsGameplay_content" show-paper-background="false" />
                      <Item name-key="More" content="SettingsMore_content" />
                    </DialogComponent.tabs>
                  </Node>
                </Template>
                """));
        Tracker = new RecordingTracker();
        Container.Bind<ICoroutineService>().To<CoroutineService>();
        DialogHelper.Initialize(Container);
        new PopupConfiguration().Install(Container);
        new DialogSystemConfiguration().Install(Container);
        Container.Bind<DialogBackgroundMediator>().ToTemplate(Host.Stage.Assets.Load<Template>("Dialogs/Background")!).NonLazy();
        Container.CreateNonLazy();
    }

    /// <summary>Files added here before their first use take the place of the rig's own.</summary>
    public MemorySource Content { get; } = new(FolderSource.Shipped);

    public HeadlessHost Host { get; }

    public RecordingTracker Tracker { get; }

    public Container Container { get; } = new() { MakeStandIn = StandIns.Of };

    public IDialogModelDataProvider Model => Get<IDialogModelDataProvider>();

    /// <summary>The names of the windows that can be seen.</summary>
    public IEnumerable<string> Visible =>
        Windows.Where(window => window.Node.Require<Canvas>().Enabled).Select(window => window.DialogData.DialogName);

    public List<AbstractWindowMediator> Windows => Host.Stage.Scenes.FindAll<AbstractWindowMediator>(includeInactive: true);

    public CanvasGroup Dimmer => Get<DialogBackgroundMediator>().Node.Require<CanvasGroup>();

    public T Get<T>() where T : class => Container.Resolve<T>();

    public OpenedDialogData Open(DialogBase dialog, object? parameter = null, DialogBase? tab = null)
    {
        OpenedDialogData? opened = null;
        Get<OpenDialogCommand>().Execute(new DialogData(dialog, parameter, tab), window => opened = window);
        return opened!;
    }

    public AbstractWindowMediator ViewOf(OpenedDialogData window) =>
        Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(window)!;

    public Node Part(OpenedDialogData window, string name) =>
        ViewOf(window).Node.SelfAndDescendants().First(node => node.Name == name);

    public void PressBack() => Get<TriggerCloseButtonOnCurrentDialogCommand>().Execute();

    /// <summary>Lets all animations end.</summary>
    public void Settle() => Host.RunFor(0.7);

    public void Dispose() => Host.Dispose();

    /// <summary>Counts the contents that were set up, and says what they do then.</summary>
    public sealed class Script
    {
        public List<string> Loaded { get; } = [];

        public Action? OnSetup { get; set; }
    }

    private sealed class ScriptedContent : AbstractContent
    {
        protected override void SetupUI()
        {
            Stage.Get<Script>().Loaded.Add(Node.Name);
            Stage.Get<Script>().OnSetup?.Invoke();
        }
    }
}

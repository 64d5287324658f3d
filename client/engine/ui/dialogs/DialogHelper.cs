using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>
/// Creates windows and parts of windows by name, and injects their dependencies. If a template is missing, logs a warning and
/// returns null.
/// </summary>
public static class DialogHelper
{
    public const string EDITOR_DEFAULT_TEXT_VALUE = "default";
    public const string USER_TEMPLATE_FOLDER_PATH = "Dialogs/User/";
    public const string CONTENT_TEMPLATE_FOLDER_PATH = "Dialogs/Content/";
    public const string STYLE_TEMPLATE_FOLDER_PATH = "Dialogs/Style/";
    public const string TOOLTIPS_TEMPLATE_FOLDER_PATH = "Tooltips/";
    public const string BUILDING_BUTTONS_TEMPLATE_FOLDER_PATH = "BuildingButtons/";
    public const string CENTER_HUD_FOLDER_PATH = "CenterHudElements/";
    public const float OPEN_QUEUED_DIALOG_DELAY = 0.5f;

    public static readonly Vector2 DIALOG_MIN_SIZE = new(600, 200);

    /// <summary>Injects the dependencies of an object that was created without them, such as a copied part of a window.</summary>
    public static void Inject(object target) => Stage.Current.Get<State>().Container.Inject(target);

    public static void Initialize(Container container) => Stage.Current.Get<State>().Container = container;

    /// <summary>
    /// Creates a window from its description in <see cref="PlainWindows"/> or, if there is none, from its own template.
    /// </summary>
    public static Node? LoadDialog(string name)
    {
        if (!PlainWindows.Shipped.TryGetValue(name, out var plain))
        {
            var own = InstantiateTemplateAtPathWithInjection(USER_TEMPLATE_FOLDER_PATH + name, null);
            if (own?.Get<DialogComponent>() is { } tabbed)
                PlainWindows.AddTabs(name, tabbed);
            return own;
        }

        var window = InstantiateTemplateAtPathWithInjection(PlainWindows.TemplatePath, null)!;
        window.Name = name;
        plain.ApplyTo(window.Require<DialogComponent>());
        PlainWindows.AddTabs(name, window.Require<DialogComponent>());
        return window;
    }

    /// <summary>
    /// Finds the content of a tab by its name. A content that takes no parameter does not have to be listed in
    /// <see cref="DialogConstants"/>: a template with that name is enough.
    /// </summary>
    public static DialogBase? FindContent(string name) => DialogConstants.GetDialogByName(name)
        ?? (Stage.Current.Get<State>().Others.Contains(name) ? Dialog.CreateNonModal(name) : null);

    public static Node? LoadContent(string name, Node? parent = null) =>
        InstantiateTemplateAtPathWithInjection(CONTENT_TEMPLATE_FOLDER_PATH + name, parent);

    public static Node? LoadStyle(string name, Node? parent = null) =>
        InstantiateTemplateAtPathWithInjection(STYLE_TEMPLATE_FOLDER_PATH + name, parent);

    public static Node? LoadTooltip(string name, Node? parent = null) =>
        InstantiateTemplateAtPathWithInjection(TOOLTIPS_TEMPLATE_FOLDER_PATH + name, parent);

    public static Node? LoadBuildingButtons(string name, Node? parent = null) =>
        InstantiateTemplateAtPathWithInjection(BUILDING_BUTTONS_TEMPLATE_FOLDER_PATH + name, parent);

    public static Node? LoadCenterHudElement(string name, Node? parent = null) =>
        InstantiateTemplateAtPathWithInjection(CENTER_HUD_FOLDER_PATH + name, parent);

    /// <summary>Finds a style by its whole path, and any other template by its file name alone.</summary>
    public static Template? FindTemplate(string path)
    {
        if (path.StartsWith(STYLE_TEMPLATE_FOLDER_PATH))
            return Stage.Current.Assets.Load<Template>(path);
        var files = Stage.Current.Get<State>();
        var file = (path.StartsWith(USER_TEMPLATE_FOLDER_PATH) ? files.Windows : files.Others)[NameOf(path)].FirstOrDefault();
        return file is null ? null : Stage.Current.Assets.Load<Template>(file);
    }

    /// <summary>The names of the windows that have a template of their own.</summary>
    public static IEnumerable<string> WindowsWithTemplates() => Stage.Current.Get<State>().Windows.Select(window => window.Key)
        .Where(name => !name.EndsWith("_content") && DialogConstants.GetDialogByName(name) is not null);

    /// <summary>Resizes the root, and with it the content, to fit the content's first child.</summary>
    public static void AdjustSizeBasedOnContent(Node root, Node content, Vector2 minSize)
    {
        if (content.Children is not [var child, ..])
            return;
        Layout.RebuildNow(child);
        root.SetSize(Vector2.Max(minSize, child.Size - content.Size + root.Size));
    }

    private static Node? InstantiateTemplateAtPathWithInjection(string path, Node? parent)
    {
        if (FindTemplate(path) is { } template)
            return Stage.Current.Get<State>().Container.Instantiate(template, parent);
        Log.Warning($"There is no template \"{path}\".");
        return null;
    }

    private static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];

    private sealed class State
    {
        public State()
        {
            var paths = Template.List(Stage.Current.Assets).ToList();
            Windows = paths.Where(path => path.Contains("windows/")).ToLookup(NameOf);
            Others = paths.Where(path => !path.Contains("/windows/") || path.StartsWith("buildings/")).ToLookup(NameOf);
        }

        public Container Container { get; set; } = null!;

        public ILookup<string, string> Windows { get; }

        public ILookup<string, string> Others { get; }
    }
}

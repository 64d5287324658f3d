using System.Reflection;

namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>
/// The table of dialogs: windows, tab contents, popups and tooltips. If two dialogs have the same name, declare them in the
/// same file. A search by name then finds the later one. In different files, their order would be undefined.
/// </summary>
public static partial class DialogConstants
{
    // An explicit static constructor, even an empty one, makes sure that all entries exist before any member is used.
    static DialogConstants()
    {
    }

    public static IReadOnlyDictionary<string, DialogBase> AllDialogs => Registry.ByName;

    public static DialogBase? GetDialogByName(string dialogName) => AllDialogs.GetValueOrDefault(dialogName);

    /// <summary>Returns all dialogs, but only one of those that share a name.</summary>
    public static List<DialogBase> GetAllDialogs() => [.. AllDialogs.Values];

    /// <inheritdoc cref="GetDialog{T}"/>
    public static Dialog? GetDialog(string sceneName) => GetDialog<Dialog>(sceneName);

    /// <summary>The dialog with that name. An unknown name is reported as an error and gives null.</summary>
    /// <exception cref="InvalidCastException">The dialog is not a <typeparamref name="T"/>.</exception>
    public static T? GetDialog<T>(string sceneName) where T : DialogBase
    {
        var message = $"The requested dialog {sceneName} was not found.";
        switch (GetDialogByName(sceneName))
        {
            case T dialog:
                return dialog;
            case null:
                ErrorTracking.RecordException("DialogNotFound", message);
                return null;
            default:
                var error = new InvalidCastException($"The dialog {sceneName} is not a {typeof(T)}.");
                ErrorTracking.RecordException("GetDialogError", message, error);
                throw error;
        }
    }

    /// <inheritdoc cref="GetDialogByReflection{T}"/>
    public static DialogBase? GetDialogByReflection(string dialogVariableName) =>
        GetDialogByReflection<DialogBase>(dialogVariableName);

    /// <summary>
    /// The dialog in the field with that name, or null if there is no such field or its dialog has another type.
    /// </summary>
    public static T? GetDialogByReflection<T>(string dialogVariableName) where T : DialogBase
    {
        var member = typeof(DialogConstants).GetField(dialogVariableName, BindingFlags.Public | BindingFlags.Static);
        if (member is null)
            ErrorTracking.Log($"DialogConstants: Dialog Screen not defined for variable name{dialogVariableName}");
        return member?.GetValue(null) as T;
    }

    public static bool ShouldAllowOnlyOneQueuedDialog(DialogBase dialog) => dialog == DownloadNeededPopup;

    internal static void AddDialog(string name, DialogBase dialog) => Registry.ByName[name] = dialog;

    // The dictionary has its own class, so that it exists before the dialogs add themselves to it. Within a partial class, the
    // order in which the fields of different files are initialised is undefined.
    private static class Registry
    {
        public static readonly Dictionary<string, DialogBase> ByName = [];
    }
}

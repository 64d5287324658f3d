using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui.Dialogs.Errors;

public sealed class ErrorPopupContentMediator : AbstractContent<ErrorPopupConfiguration>
{
    [Wired] private readonly Text content = null!;
    [Wired] private readonly Image? icon;
    [Wired] private readonly ButtonComponent buttonComponent = null!;

    protected override void UpdateUIWithData(ErrorPopupConfiguration data)
    {
        content.Text = data.Content;
        if (data.Icon is { } path)
            icon?.Sprite = Stage.Assets.Load<Sprite>(path);
        buttonComponent.SetText(data.ButtonText);
        buttonComponent.OverwriteOnClickListener(data.ButtonOnClick);
    }
}

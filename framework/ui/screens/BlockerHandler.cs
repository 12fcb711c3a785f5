namespace Trevano.UI;

/// <summary>Keeps all input from screens and pop-ups while work is under way.</summary>
public interface BlockerHandler
{
    void HandleShowBlocker(bool withLoadingMessage);

    void HandleHideBlocker();

    bool GetIsShowedBlocker();
}

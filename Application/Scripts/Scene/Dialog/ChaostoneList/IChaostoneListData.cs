namespace Pelso.Scene.Dialog.ChaostoneList;

/// <summary>What a cell of the list reads.</summary>
public interface IChaostoneListData
{
    ChaostoneModel ChaostoneModel { get; }
    bool IsEmotionUp { get; }
    ChaostoneListDialogDefines.ChaostoneStatus ChaostoneStatus { get; }

    long GetEventId();
}

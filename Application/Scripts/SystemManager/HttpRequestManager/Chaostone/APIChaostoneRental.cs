using Api.App.Classes.Chaostone;

namespace Pelso.SystemManager.HttpRequest.Chaostone;

/// <summary>Chooses the stone that followers may borrow. Of the answer only the stones are stored.</summary>
public static class APIChaostoneRental
{
    public static async Task Request(ChaostoneModel chaostoneModel, CancellationToken cancellationToken)
    {
        var response = await ChaostoneApi.ChangeRental.Send(new() { ChaostoneNo = chaostoneModel.ChaostoneNo }, cancellationToken);
        await ApiCall.Store(new { response.UChaostone }, cancellationToken);
    }
}

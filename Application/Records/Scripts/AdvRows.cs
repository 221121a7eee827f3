using MemoryPack;

namespace Pelso.ServerData;

// Every cell of a story is text, and a blank one leaves the value to whoever reads it.

/// <summary>One step of a story: a label (beginning with *), a command, or without either a spoken line.</summary>
[MemoryPackable]
public sealed partial record AdvScenarioData(
    string seq = "", string command = "", string arg1 = "", string arg2 = "", string arg3 = "", string arg4 = "", string arg5 = "",
    string arg6 = "", string arg7 = "", string text = "", string pageCtrl = "", string voice = "");

[MemoryPackable]
public sealed partial record AdvCharaData(
    string seq = "", string label = "", string nameText = "", string charId = "", string fileName = "", string nameBoxColorId = "",
    string emotionPos = "");

[MemoryPackable]
public sealed partial record AdvTextureData(string seq = "", string label = "", string type = "", string fileName = "", string fileType = "");

[MemoryPackable]
public sealed partial record AdvSoundData(string seq = "", string label = "", string cueSheet = "", string cueName = "", string streaming = "");

[MemoryPackable]
public sealed partial record AdvLayerData(string seq = "", string label = "", string posX = "", string posY = "", string posZ = "");

/// <param name="scenarioTitle">the name of the story's file</param>
/// <param name="arg1">the kind of story or episode</param>
/// <param name="arg2">of a story what stands above its title, of an episode the district</param>
/// <param name="arg4">the colour of an ending</param>
/// <param name="arg5">which episode of how many, as in 2_4</param>
[MemoryPackable]
public sealed partial record AdvTitleData(
    string seq = "", string scenarioTitle = "", string arg1 = "", string arg2 = "", string arg3 = "", string arg4 = "", string arg5 = "",
    string arg6 = "", string arg7 = "", string text = "");

using Pelso.Engine.Interface;

namespace OskorUI;

public class OskorText : Text;
